/*
 * Heads the final or the third-place match; the rules end at 160, just outside the title's edge at
 * 150.
 */
import { Divider, OneOf } from '#kit';
import { matchArt } from './parts';

export default (
  <node width={1020} height={120}>
    <Divider x={-330} width={340} opacity={90} />
    <node name="Title" width={300} height={120}>
      <OneOf of={[matchArt('Final'), matchArt('ThirdPlace')]} />
    </node>
    <Divider x={330} width={340} opacity={90} />
  </node>
);
