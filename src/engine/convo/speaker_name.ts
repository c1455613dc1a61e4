/*
 * Writes the speaker's name on the label and builds the same name as markup for the log, both with
 * classes from one table.
 */
import { NAMES_AND_CLASSES } from '../../data/labels';
import type { NpcNode } from '../../data/module';
import { byId } from '../utils/utils';

/** The speaker's label over the line, in a colour of the character's own. */
export const SpeakerName = {
  oldSpeaker: undefined as string | undefined,

  set(speaker?: string) {
    if (speaker === SpeakerName.oldSpeaker) return;
    SpeakerName.oldSpeaker = speaker;
    const label = byId('speaker-name');
    if (speaker) label.className = classesOf(speaker);
    label.innerHTML = speaker ?? '';
  },

  getSpeakerNameForLog: ({ speaker }: NpcNode): string =>
    speaker ? `<span class="${classesOf(speaker)}">${speaker}:&nbsp;</span>` : '',
};

function classesOf(speaker: string): string {
  // If a name is listed twice, the later entry wins; an unlisted one gets the default class.
  return `sn ${NAMES_AND_CLASSES.findLast(({ name }) => name === speaker)?.cssClass ?? 'sn-default'}`;
}
