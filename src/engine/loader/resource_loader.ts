import type { Module } from '../../data/module';
import type { ModelChange } from '../../data/records';
import { Installation } from '../../platform/installation';
import { Language } from '../utils/language';
import { Lists } from '../utils/lists';
import { Modules } from '../utils/modules';
import { byId } from '../utils/utils';
import { ModuleLoading } from './module_loading';

/**
 * Fetches what a module needs before it can be played, its story and its portraits: behind the loading screen, or, as a
 * preloader, quietly ahead of time.
 */
export class ResourceLoader {
  /** The loading screen outstays the loading by this, so that the first line is called up behind it. */
  static readonly LOADSCREEN_REST = 250;
  static readonly TIME_BETWEEN_PRELOADS = 100;
  static readonly RETRY_TIME = 2000;

  finished = false;
  /** Nobody waits for it any more. */
  isUnloaded = false;
  /** Holds the images in the page, so that they stay decoded. */
  private readonly holder = document.createElement('div');
  private total = 0;
  private loaded = 0;

  constructor(
    readonly moduleIndex: number,
    public isPreloader: boolean,
  ) {
    byId('img-loader').append(this.holder);
  }

  load() {
    if (this.isUnloaded) return;
    const module = Modules.getModuleByIndex(this.moduleIndex);
    if (module) this.loadImages(imagesOf(module));
    else void this.loadStory();
  }

  /** Releases the images. */
  unload() {
    this.isUnloaded = true;
    this.holder.replaceChildren();
    this.holder.remove();
  }

  static unloadAll() {
    byId('img-loader').replaceChildren();
  }

  /** The story comes in one file a chapter. Without it there is nothing to play, so it is asked for until it comes. */
  private async loadStory() {
    if (!this.isPreloader) ModuleLoading.showLoadingScreen();
    const language = Language.CURRENT;
    try {
      await Modules.load(this.moduleIndex, language);
    } catch (error) {
      console.warn('The story could not be fetched.', error);
      if (!this.isPreloader) Installation.restartIfReplaced().catch(() => {}); // there is no network
      setTimeout(() => this.load(), ResourceLoader.RETRY_TIME);
      return;
    }
    if (this.isUnloaded) return;
    if (language !== Language.CURRENT) this.load();
    else this.loadImages(imagesOf(Modules.getModuleByIndex(this.moduleIndex)));
  }

  private loadImages(paths: string[]) {
    this.total = paths.length;
    if (!this.total) return this.finish();
    if (!this.isPreloader) ModuleLoading.showLoadingScreen();
    for (const [i, path] of paths.entries()) {
      const delay = this.isPreloader ? i * ResourceLoader.TIME_BETWEEN_PRELOADS : 0;
      if (delay) setTimeout(() => this.loadImage(path), delay);
      else this.loadImage(path);
    }
  }

  private loadImage(path: string) {
    const image = new Image();
    image.addEventListener('load', () => this.countImage());
    image.addEventListener('error', () => {
      console.warn(`${path} cannot be loaded.`);
      this.countImage(); // the module starts all the same, without that picture
    });
    image.src = path;
    this.holder.append(image);
  }

  private countImage() {
    if (this.isUnloaded) return;
    this.loaded++;
    if (!this.isPreloader) ModuleLoading.setProgressBar(this.loaded, this.total);
    if (this.loaded === this.total) this.finish();
  }

  private finish() {
    if (!this.isPreloader) setTimeout(ModuleLoading.hideLoadingScreen, ResourceLoader.LOADSCREEN_REST);
    this.finished = true;
  }
}

/** The module's portraits with all their expressions, each picture once. */
function imagesOf(module?: Module): string[] {
  const paths: string[] = [];
  for (const model of module?.charList ?? []) {
    for (const change of [model, ...Object.values(model ?? {})] as (ModelChange | null)[]) {
      if (change?.staticImage) Lists.pushIfNotContained(paths, change.staticImage);
    }
  }
  return paths;
}
