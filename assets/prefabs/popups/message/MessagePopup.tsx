/*
 * A message box with a title, a text and up to two stacked buttons. The text has the same centre
 * as the well behind it and is smaller by 45 at each side. The confirm button carries the looks of
 * two kinds, primary and danger.
 */
import { BodyText, CloseButton, Column, Layer, Panel, PrimaryButton, SecondaryButton, Title, Well } from '#kit';
import { ButtonLooks } from '../../ui/team/buttons';

export default (
  <Layer name="MessagePopup">
    <Panel width={960} height={840} />
    <Title text="-" y={328} width={740} height={120} />
    <Well y={96} width={860} height={320} />
    <BodyText name="Message" text="-" y={96} width={770} height={270} fontSize={45} lineHeight={60} />
    <Column name="ButtonContainer" y={-238} width={600}>
      <PrimaryButton name="ConfirmButton" text="-" width={600} press={{ glow: false }}>
        <ButtonLooks kinds={['primary', 'danger']} />
      </PrimaryButton>
      <SecondaryButton name="SecondaryButton" text="-" width={600} />
    </Column>
    <CloseButton x={441} y={381} />
  </Layer>
);
