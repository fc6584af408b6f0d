import { SafeWidget } from '#game/view/component/SafeWidget';
import { Button, Layer } from '#kit';

export default (
  <Layer>
    <Button kind="quiet" textKey="tutorial.skipLabel" fontSize={32} width={240} height={68}>
      <SafeWidget top={118} right={16} />
    </Button>
  </Layer>
);
