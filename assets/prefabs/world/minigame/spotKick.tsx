/** What the gate shot and the penalty game share. */
import { Footballer, type FootballerProps } from '../../../models/footballer/index';
import { keeperIdle, slowStrike, strikerIdle } from '../../../models/footballer/spotKick';

/** His node stands on the ball; he waits behind it. */
export const Striker = (props: FootballerProps) => (
  <Footballer name="Striker" plays="simpleIdle" moreClips={[strikerIdle, slowStrike]} {...props} />
);

export const Goalkeeper = ({ moreClips = [], ...props }: FootballerProps) => (
  <Footballer
    name="Goalkeeper"
    keeper
    uniform={2}
    colors={['#e8382a', '#ffffff', '#10265e']}
    plays="simpleIdle"
    moreClips={[keeperIdle, ...moreClips]}
    {...props}
  />
);

/** The view over the striker's shoulder, aimed so many metres before the goal. The windows are laid out for it. */
export const OVER_THE_SHOULDER = { fov: 40, before: 4.8, above: 14.5, distance: 16.75 };
