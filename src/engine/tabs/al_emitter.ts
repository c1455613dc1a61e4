/*
 * Keeps a cloud of particles going on one canvas. After restart has filled it, each render ages
 * and draws the particles, drops the expired and now and then adds one. Moving the source affects
 * only particles born later.
 */
import { AlParticle } from './al_particle';

/** The source of the particles, at a place given in percent of the surface. */
export class AlEmitter {
  static readonly NUM_STARTING_PARTICLES = 5;

  readonly framesBetweenSpawns = (AlParticle.MIN_SPAWN_TIME * 60) / 1000;
  framesPassedSinceSpawn = 0;
  particles: AlParticle[] = [];

  constructor(
    readonly ctx: CanvasRenderingContext2D,
    public x: number,
    public y: number,
  ) {}

  move(x: number, y: number) {
    this.x = x;
    this.y = y;
  }

  restart() {
    this.particles = [];
    for (let i = 0; i < AlEmitter.NUM_STARTING_PARTICLES; i++) {
      this.spawn();
      // Drawing after each spawn staggers their ages: the first of the five is advanced five
      // times, the last once.
      this.redrawParticles();
    }
  }

  /** One frame. */
  render() {
    this.redrawParticles();
    // With 500 * 60 / 1000 = 30 frames between spawns, the 31st call is the one that spawns.
    if (++this.framesPassedSinceSpawn <= this.framesBetweenSpawns) return;
    this.framesPassedSinceSpawn = 0;
    this.spawn();
  }

  private spawn() {
    this.particles.push(new AlParticle(this.ctx, this.x, this.y));
  }

  /** The newest lies lowest. */
  private redrawParticles() {
    this.particles = this.particles.filter((particle) => !particle.isExpired());
    for (let i = this.particles.length - 1; i >= 0; i--) this.particles[i]!.redraw();
  }
}
