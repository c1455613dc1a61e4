import { StyleSettings } from './engine/layout/style_settings';
import { buildPage } from './screens/page';

buildPage();
StyleSettings.init();
