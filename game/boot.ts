import { bootWithAssets } from '#assets/bootWithAssets';

void bootWithAssets();
