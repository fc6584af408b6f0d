/*
 * Shows the penalty scene, inactive at first: a stadium view, the ball with its shadow, and
 * containers for targets and players. Both containers have the same scale, so a position in one
 * matches the same position in the other.
 */
import { Later } from '#engine/prefab/Later';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { Colors, Image, Layer, Stadium, skinPath } from '#kit';

/** The two players are seen from close by. */
const CLOSE_UP = 1.35;
/**
 * The shadow's centre. The ball is 96 high and centred 40 above it, so its lower edge dips 8 below
 * this line.
 */
const SPOT_Y = -239;

/** The view from behind the penalty spot. */
export const PenaltyField = () => (
  <Layer name="PenaltyField" active={false}>
    <Later>
      <Stadium view="PenaltySpot" />
    </Later>
    <Image name="Shadow" src={skinPath('Glow')} y={SPOT_Y} width={170} height={60} color={Colors.backdrop} />
    <Image name="Ball" src={AssetsNames.COMMON_SKIN_BALL_FIELD} y={SPOT_Y + 40} size={96} />
    <node name="TargetContainer" scale={CLOSE_UP}>
      <node name="Striker" x={-135} y={-125} />
      <node name="Goalkeeper" y={112} />
      <node name="FlyingIconSourceLeft" x={-370} />
      <node name="FlyingIconSourceRight" x={370} />
    </node>
    <node name="PlayersContainer" scale={CLOSE_UP} />
  </Layer>
);
