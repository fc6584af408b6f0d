// The development page that shows any scene or prefab, live. Without a query it shows the kit.
import { bootWithAssets } from '#assets/bootWithAssets';
import { I18n } from '#game/utils/I18n';
import { samples } from '#kit';
import { showAsset } from './showAsset';

samples.word = (text) => text;

const ready = bootWithAssets().then(async () => {
  await I18n.load();
  I18n.init();
});

window.show = (showing) => ready.then(() => showAsset(showing));

const query = new URLSearchParams(location.search);
const asset = query.get('asset') ?? 'scenes/dev/KitScene';
const [on, off] = ['on', 'off'].map((name) => query.get(name)?.split(','));
if (asset) await window.show({ asset, on, off, clip: query.get('clip') ?? undefined });
