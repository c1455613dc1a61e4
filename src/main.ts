import { BgTransition } from './engine/graphics/bg_transition';
import { CharDisplay } from './engine/graphics/char_display';
import { StyleSettings } from './engine/layout/style_settings';
import { buildPage } from './screens/page';

buildPage();
BgTransition.init();
CharDisplay.init();
StyleSettings.init();
