import { Caption, Panel, Ribbon } from '#kit';

/** The sky is hidden on this page: the upper half shows what lies under the 2D layer. */
export const figuresPage = (
  <node name="Figures" active={false}>
    <Caption y={660} text="UNDER THE 2D LAYER" />
    <Panel y={-500} height={760}>
      <node name="Stand" width={600} height={700} />
      <Ribbon x={-510} y={380} width={400} text="BETWEEN 2D NODES" />
    </Panel>
  </node>
);
