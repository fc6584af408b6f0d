/*
 * Turns two sectors in the goal by one slider value, tests shots against them and fades them in
 * and out. The tests take the progress as an argument and not from what is drawn, so a shot can be
 * judged by the progress of another moment. The fades share one action, and starting one stops the
 * one before.
 */
import { Easing } from '@tweenjs/tween.js';
import type { Point, Size } from '#engine/math/geometry';
import type { Vec3 } from '#engine/math/Vec3';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { atOnce, tweenTo } from '#game/view/vl/actions/viewSteps';
import { Tweenable3dNodeViewLogic } from '#game/view/vl/core/Tweenable3dNodeViewLogic';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { PenaltyGameGoalkeeperZoneViewLogic } from './PenaltyGameGoalkeeperZoneViewLogic';

const ZONE_OPACITY = 125;
const FADE_TIME = 300;

const fade = (part: Tweenable3dNodeViewLogic, opacity: number) =>
  tweenTo(part, { opacity }, FADE_TIME, Easing.Quadratic.InOut);

/**
 * What the keeper covers: blue stops an ordinary shot, green also a perfect one. A progress is that of his slider,
 * which runs against the sectors' own, since he sees the goal from behind.
 */
export class PenaltyGameGoalkeeperZoneControllerViewLogic extends ViewLogic {
  /**
   * Widths in radians at the middle and at a post: 40 and 18 degrees here, 80 and 36 for blue, so
   * green lies inside blue at equal progress.
   */
  private readonly green = this.sector('GreenZone', (2 * Math.PI) / 9, Math.PI / 10);
  private readonly blue = this.sector('BlueZone', (4 * Math.PI) / 9, Math.PI / 5);
  private readonly marker = new Tweenable3dNodeViewLogic(this.viewData.require('Target'));
  private action: ViewAction | undefined;

  /**
   * A slider at 0.25 gives the sectors 0.75, which centres both at 126 degrees, on the side of
   * negative x.
   */
  setProgress(progress: number): void {
    this.green.setProgress(1 - progress);
    this.blue.setProgress(1 - progress);
  }

  isTargetInBlueZone(target: Point, progress: number): boolean {
    return this.blue.isInZone(target, 1 - progress);
  }

  isTargetInGreenZone(target: Point, progress: number, radius: number): boolean {
    return this.green.isInZone(target, 1 - progress, radius);
  }

  /**
   * The ray is picked at random within the sector, so equal arguments can give different points.
   */
  getGreenZoneTrajectory(progress: number, step: number, size: Size): Vec3[] {
    return this.green.getZoneTrajectory(1 - progress, step, size);
  }

  fadeIn(): void {
    this.green.opacity = this.blue.opacity = 0;
    this.viewData.active = true;
    this.marker.active = false;
    this.play([fade(this.green, ZONE_OPACITY), fade(this.blue, ZONE_OPACITY)]);
  }

  fadeOut(): void {
    const fades = [this.green, this.blue, this.marker].map((part) => fade(part, 0));
    // The node goes off only once the fade is over, or the fade would not be seen.
    this.play(fades, () => {
      this.viewData.active = this.marker.active = false;
    });
  }

  /** Shows the keeper where the ball goes. */
  showStrikeTarget({ x, y }: Point): void {
    // Only x and y are taken over, so the marker keeps its depth.
    Object.assign(this.marker, { x, y, opacity: 0, active: true });
    this.play([fade(this.marker, ZONE_OPACITY)]);
  }

  private play(fades: ViewAction[], onComplete?: () => void): void {
    this.action?.stop();
    this.action = atOnce(...fades);
    this.action.play(onComplete);
  }

  private sector(name: string, centerWidth: number, cornerWidth: number): PenaltyGameGoalkeeperZoneViewLogic {
    return new PenaltyGameGoalkeeperZoneViewLogic(this.viewData.require(name), centerWidth, cornerWidth);
  }
}
