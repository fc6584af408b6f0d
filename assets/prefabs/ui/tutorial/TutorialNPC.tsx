import { Choice } from '#kit';

export default (
  <node width={325} height={300} anchorY={0}>
    <Choice name="NPC" of={['textures/tutorial/NPC_1_1']} y={15} scale={0.6} />
  </node>
);
