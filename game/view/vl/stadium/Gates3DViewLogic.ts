import { Abstract3DAnimatedViewLogic } from './Abstract3DAnimatedViewLogic';

/** The goal. Its clips make the net bulge, each in one zone. */
export class Gates3DViewLogic extends Abstract3DAnimatedViewLogic {
  protected readonly mainMeshes = ['gates1', 'gatesbars', 'gatesNet'];
  protected readonly flippedViews = ['gates1_rN', 'gatesbars_rN', 'gatesNet_rN'];
}
