import { Widget } from '#engine/ui/Widget';
import { CloseButton, Layer } from '#kit';
import { MARGIN, SCORE_BAR_HEIGHT } from './screens';

/** The store is a prefab, since the loading scene shows it too. It is put into "Container". */
export const ShopContent = () => (
  <Layer name="ShopContent" active={false}>
    <Layer name="Container" />
    <CloseButton size={96}>
      <Widget top={SCORE_BAR_HEIGHT} right={MARGIN} />
    </CloseButton>
  </Layer>
);
