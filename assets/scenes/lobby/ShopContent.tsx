import { Widget } from '#engine/ui/Widget';
import { CloseButton, Layer, SCREEN } from '#kit';
import { MARGIN, SCORE_BAR_HEIGHT } from './screens';

const CLOSE_SIZE = 96;

/** The store is a prefab, since the loading scene shows it too. It is put into "Container". */
export const ShopContent = () => (
  <Layer name="ShopContent" active={false}>
    <Layer name="Container" />
    <CloseButton x={(SCREEN.width - CLOSE_SIZE) / 2 - MARGIN} size={CLOSE_SIZE}>
      <Widget top={SCORE_BAR_HEIGHT} />
    </CloseButton>
  </Layer>
);
