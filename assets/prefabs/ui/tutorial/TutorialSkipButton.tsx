import { Widget } from '#engine/ui/Widget';
import { Button, Layer } from '#kit';

export default (
  <Layer>
    <Button kind="quiet" textKey="tutorial.skipLabel" fontSize={36} width={290} height={80}>
      <Widget top={150} right={30} />
    </Button>
  </Layer>
);
