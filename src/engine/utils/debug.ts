import { SystemAlert } from '../../platform/system_alert';
import { Language } from './language';
import { Modal } from './modal';

/** Tells of a fault in the content; whoever met it skips the step and play goes on. */
export const Debug = {
  errorMsg(content: string) {
    Modal.alert(Language.text('ERROR1') + content);
    SystemAlert.show(`Error: ${content}`);
  },
};
