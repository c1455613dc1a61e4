/*
 * Models one particle of the cloud, which is advanced and painted in a single step by redraw. Its
 * birthplace settles its fading and the odds of its colour; size, angle and drift are drawn at
 * random. The four images are shared by all particles and get their sources from initImages.
 */
import { Utils } from '../utils/utils';

const { randomFloat } = Utils;

/** A puff of light that drifts, turns, grows and fades. Sizes and speeds count in units of the surface and in frames. */
export class AlParticle {
  static readonly MIN_SPAWN_TIME = 500;
  static readonly OPACITY_THRESHOLD = 0.00005;
  static readonly MIN_START_SIZE = 1;
  static readonly MAX_START_SIZE = 18;
  static readonly MIN_START_OPACITY = 0.8;
  static readonly MAX_START_OPACITY = 0.9;
  static readonly MAX_SPEED = 0.33;
  static readonly MAX_ROTATION_SPEED = 0.5;
  static readonly SIZE_INCREMENT = 0.6;
  static readonly MAX_OPACITY_INCREMENT = -0.0015;
  static readonly IMG_PATH = 'resources/images/';
  static readonly images = { green: new Image(), yellow: new Image(), purple: new Image(), red: new Image() };

  static initImages() {
    for (const [colour, image] of Object.entries(AlParticle.images))
      image.src = `${AlParticle.IMG_PATH}al-${colour}.png`;
  }

  x: number;
  y: number;
  size = randomFloat(AlParticle.MIN_START_SIZE, AlParticle.MAX_START_SIZE);
  opacity = randomFloat(AlParticle.MIN_START_OPACITY, AlParticle.MAX_START_OPACITY);
  opacityIncrement: number;
  angle = randomFloat(0, 359);
  rotationSpeed = randomFloat(-AlParticle.MAX_ROTATION_SPEED, AlParticle.MAX_ROTATION_SPEED);
  velX = randomFloat(-AlParticle.MAX_SPEED, AlParticle.MAX_SPEED);
  velY = randomFloat(-AlParticle.MAX_SPEED, AlParticle.MAX_SPEED);
  image: HTMLImageElement;

  /** Born at a place given in percent of the surface, which decides how long it lasts and what colour it may have. */
  constructor(
    readonly ctx: CanvasRenderingContext2D,
    xPerc: number,
    yPerc: number,
  ) {
    this.x = (ctx.canvas.width * xPerc) / 100;
    this.y = (ctx.canvas.height * yPerc) / 100;
    // The larger of the two offsets counts, so the middle of a side is as far out as a corner:
    // (100, 50) and (100, 100) both give 50.
    const distance = Math.max(Math.abs(xPerc - 50), Math.abs(yPerc - 50));
    const fastest = AlParticle.MAX_OPACITY_INCREMENT;
    // At the centre a particle loses 0.0015 opacity a frame, at the edge half as much. One born at
    // 0.9 thus lasts about 600 frames or about 1200.
    this.opacityIncrement = Utils.mirrorInterval(0, 50, distance, fastest, fastest / 2);
    this.image = getRandomImage(xPerc, yPerc);
  }

  isExpired = () => this.opacity < AlParticle.OPACITY_THRESHOLD;

  redraw() {
    this.updateParams();
    const { ctx, image, size } = this;
    // An image that has not loaded has no width, and drawing a broken one would throw. The
    // particle has already been advanced, so it ages unseen meanwhile.
    if (!image.naturalWidth) return;
    // Saving and restoring keep the shift, turn and opacity from reaching the next particle or the
    // background fill.
    ctx.save();
    ctx.translate(this.x, this.y);
    ctx.rotate((this.angle * Math.PI) / 180);
    ctx.globalAlpha = this.opacity;
    // The origin now lies at the particle's place, so half the size is taken off both ways to make
    // it turn about its own centre.
    ctx.drawImage(image, -size / 2, -size / 2, size, size);
    ctx.restore();
  }

  private updateParams() {
    this.size += AlParticle.SIZE_INCREMENT;
    // The floor of 0 matters because a canvas ignores a negative globalAlpha and would paint with
    // the previous one.
    this.opacity = Math.max(this.opacity + this.opacityIncrement, 0);
    this.x += this.velX;
    this.y += this.velY;
    this.angle += this.rotationSpeed;
  }
}

/** Good stands at 100 % across, defiant at 100 % down: the nearer, the likelier. */
function getRandomImage(xPerc: number, yPerc: number): HTMLImageElement {
  const { green, yellow, purple, red } = AlParticle.images;
  // The two draws are independent. At 85 across and 15 down, green comes up in 0.85 * 0.85, about
  // 72 % of cases, yellow and purple in about 13 % each, and red in about 2 %.
  const isGood = Math.random() * 100 <= xPerc;
  const isDefiant = Math.random() * 100 < yPerc;
  if (isGood) return isDefiant ? yellow : green;
  return isDefiant ? red : purple;
}
