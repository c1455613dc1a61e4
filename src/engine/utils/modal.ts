import { GameMode } from './game_mode';
import { Language } from './language';
import { allOfClass, byId, nextTick } from './utils';

/** The game's own alert and confirm boxes, which hold play until they are answered. */
export const Modal = {
  gameModePrevious: GameMode.MAINMENU as number | string,

  /** Fits the buttons that only close a dialog; once, when the page is ready. */
  init() {
    for (const dialog of allOfClass('modal-dialog')) {
      for (const button of dialog.querySelectorAll('.close, .close-x')) button.addEventListener('click', Modal.close);
    }
  },

  alert(msg: string) {
    open('modal-alert', msg);
  },

  confirm(fun: () => void, msg: string, okLabel?: string) {
    open('modal-confirm', msg, okLabel, fun);
  },

  close() {
    GameMode.set(Modal.gameModePrevious);
    nextTick(() => allOfClass('modal-dialog').forEach((dialog) => dialog.classList.add('hidden')));
  },
};

function open(id: string, msg: string, okLabel = Language.text('DEFAULT_OK'), action?: () => void) {
  if (!GameMode.isPopupWindow()) Modal.gameModePrevious = GameMode.current;
  GameMode.setPopupWindow();
  const dialog = byId(id);
  dialog.querySelector('.message')!.innerHTML = msg;
  const ok = dialog.querySelector<HTMLElement>('.ok')!;
  ok.textContent = okLabel;
  // Closing comes first, so that the action can set a mode of its own or open the next dialog.
  ok.onclick = () => {
    Modal.close();
    action?.();
  };
  nextTick(() => dialog.classList.remove('hidden'));
}
