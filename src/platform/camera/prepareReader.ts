import { prepareZXingModule } from 'barcode-detector';
import { Asset } from 'expo-asset';

/** Browsers without a reader of their own get one, whose program is ours to serve: nothing is fetched from elsewhere. */
export function prepareReader() {
  const { uri } = Asset.fromModule(require('zxing-wasm/reader/zxing_reader.wasm'));
  prepareZXingModule({ overrides: { locateFile: () => uri } });
}
