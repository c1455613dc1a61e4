import { buildPage } from './screens/page';

buildPage();
