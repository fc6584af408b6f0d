/*
 * Draws the pitch from above and lays the columns that hold the players' slots over it. Ground
 * fills the width and runs on under the panels, Pitch adds the markings and goals, and Field puts
 * eleven columns on top. The pitch, the target container and the players container are each
 * shifted by CENTRE_Y, so markings, slots and players keep one common centre. For the pitch,
 * margins of 8 at the top and 8 - 32 = -24 at the bottom move its centre down by 16.
 */
import { Sprite } from '#engine/2d/Sprite';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { picture } from '#engine/prefab/refs';
import { Widget } from '#engine/ui/Widget';
import { GameFieldColumnComponent } from '#game/view/component/GameFieldColumnComponent';
import { Colors, Fill, Image, type ImageProps, Layer, SCREEN, Sliced } from '#kit';
import { GOAL, PENALTY_AREA, PITCH_WIDTH } from '../../../textures/game/field/layout';
import type pictures from '../../../textures/game/field/pictures';
import { BOARDS_WIDTH, TURF_WIDTH } from './measures';

/**
 * Typing the name by the keys of the pictures module turns a misspelt picture into a compile
 * error.
 */
const art = (name: keyof typeof pictures) => `textures/game/field/${name}`;

/**
 * The distance from the pitch's centre to either goal line. A penalty area is moved inwards by
 * half its width so that its outer edge meets the line, and a goal outwards by half its width so
 * that it stands behind it.
 */
const GOAL_LINE = PITCH_WIDTH / 2;
/**
 * Left and right as signs. Multiplying by one mirrors a position, and scaleX={-side} flips the
 * penalty area on the right, since its picture is drawn for the left.
 */
const SIDES = [-1, 1];
/** The ground runs on under the panels. */
const APRON = 180;
/**
 * Half of this plus half of the turf gives a stand's centre, so its inner edge meets the turf's
 * edge. The boards are centred on that seam and drawn after the stands, which covers it.
 */
const STAND_WIDTH = 1728;
/** A little low, which leaves the names of the top row room under the distance bar. */
const CENTRE_Y = -16;
const CHALK_OPACITY = 200;

const COLUMNS_PER_ZONE = 3;
const OUTFIELD_COLUMNS = 3 * COLUMNS_PER_ZONE;
const COLUMN_WIDTH = 85;
/**
 * The nine outfield columns are centred from -340 to 340 and end at 382.5. A keeper's column
 * begins at 444 - 42.5 = 401.5, which leaves 19 between them.
 */
const KEEPER_X = 444;

/**
 * Negative margins stretch the parent node 180 past the top and bottom of its own parent.
 */
const UnderPanels = () => <Widget top={-APRON} bottom={-APRON} />;

const Tiles = ({ src, ...node }: NodeProps & { src: string }) => (
  <node {...node}>
    <Sprite spriteFrame={picture(src)} type="tiled" />
    <UnderPanels />
  </node>
);

/** From touchline to touchline. */
const Across = (image: ImageProps) => (
  <Image {...image}>
    <Widget top={0} bottom={0} />
  </Image>
);

/** Only screens wider than a phone show the boards and the stands behind the goals. */
const Ground = () => (
  <Layer name="Ground">
    <Tiles name="Turf" src={art('Turf')} width={TURF_WIDTH} />
    <Image name="Floodlight" src={art('Floodlight')} width={TURF_WIDTH}>
      <UnderPanels />
    </Image>
    {SIDES.map((side) => (
      <Tiles name="Stand" src={art('Crowd')} x={(side * (TURF_WIDTH + STAND_WIDTH)) / 2} width={STAND_WIDTH} />
    ))}
    {SIDES.map((side) => (
      <Fill name="Boards" x={(side * TURF_WIDTH) / 2} width={BOARDS_WIDTH} color={Colors.blue}>
        <UnderPanels />
      </Fill>
    ))}
  </Layer>
);

/** Drawn for a player who attacks to the right: his own goal is blue, and all points to the red one. */
const Pitch = () => (
  <node name="Pitch" width={PITCH_WIDTH}>
    <Widget top={8} bottom={8 + 2 * CENTRE_Y} />
    <Across
      name="OwnEnd"
      src={art('Wash')}
      x={150 - GOAL_LINE}
      width={300}
      scaleX={-1}
      color={Colors.blue}
      opacity={70}
    />
    <Across name="FarEnd" src={art('Wash')} x={GOAL_LINE - 180} width={360} color={Colors.gold} opacity={90} />
    {[-250, -180, 180, 250].map((x) => (
      <Image name="Chevron" src={art('Chevron')} x={x} opacity={36} />
    ))}
    <Layer name="Chalk" opacity={CHALK_OPACITY}>
      <Sliced src={art('Touchlines')} />
      <Fill name="HalfwayLine" width={5}>
        <Widget top={2} bottom={2} />
      </Fill>
      <Image name="CentreCircle" src={art('CentreCircle')} />
      {SIDES.map((side) => (
        <Image
          name="PenaltyArea"
          src={art('PenaltyArea')}
          x={side * (GOAL_LINE - PENALTY_AREA.width / 2)}
          scaleX={-side}
        />
      ))}
    </Layer>
    <Image name="OwnGoal" src={art('OwnGoal')} x={-GOAL_LINE - GOAL.width / 2} />
    <Image name="FarGoal" src={art('FarGoal')} x={GOAL_LINE + GOAL.width / 2} scaleX={-1} />
  </node>
);

/**
 * A keeper's column has one slot and is not available for the player; an outfield column has nine
 * and is.
 */
const Column = ({
  index,
  x,
  zoneId,
  keeper = false,
}: {
  /**
   * Runs from 0 for the left keeper through 1 to 9 for the outfield to 10 for the right keeper. It
   * appears only in the node's name.
   */
  index: number;
  x: number;
  /**
   * Three neighbouring columns share a zone: places 0 to 2 give 0, 3 to 5 give 1 and 6 to 8 give
   * 2. Each keeper takes the zone of his own end, 0 or 2.
   */
  zoneId: number;
  keeper?: boolean;
}) => (
  <node name={`Column_${index}`} x={x} width={COLUMN_WIDTH}>
    <Widget top={44} bottom={44} />
    <GameFieldColumnComponent slotsCount={keeper ? 1 : 9} zoneId={zoneId} availableForPlayer={!keeper} />
  </node>
);

/** The pitch of open play, seen from above. */
export const Field = () => (
  <Layer name="Field">
    <Ground />
    <Pitch />
    <node name="TargetContainer">
      <Widget top={-CENTRE_Y} bottom={CENTRE_Y} />
      <Column index={0} x={-KEEPER_X} zoneId={0} keeper />
      {Array.from({ length: OUTFIELD_COLUMNS }, (_, place) => (
        <Column
          index={place + 1}
          x={(place - (OUTFIELD_COLUMNS - 1) / 2) * COLUMN_WIDTH}
          zoneId={Math.floor(place / COLUMNS_PER_ZONE)}
        />
      ))}
      <Column index={OUTFIELD_COLUMNS + 1} x={KEEPER_X} zoneId={2} keeper />
      {/* Under the lower panel, where nobody is seen to appear or vanish. */}
      <node name="BenchLeft" x={-SCREEN.width / 4} height={0}>
        <Widget bottom={-APRON - 40} />
      </node>
      <node name="BenchRight" x={SCREEN.width / 4} height={0}>
        <Widget bottom={-APRON - 40} />
      </node>
      <node name="FlyingIconSourceLeft" x={-505} />
      <node name="FlyingIconSourceRight" x={505} />
    </node>
    <node name="PlayersContainer" y={CENTRE_Y} width={SCREEN.width} />
  </Layer>
);
