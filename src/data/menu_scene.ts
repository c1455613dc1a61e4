import { CharModel } from './char_model';
import { Music } from './music';

/** Who stands in the main menu, and what is played there. */
export const menuScene = { figure: CharModel.RAZE_MENU, music: Music.VANISHING };
