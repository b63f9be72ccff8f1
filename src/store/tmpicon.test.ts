/*
 * Writes the `zvhmLogo` entry of `AppImages` as JSON to `/tmp/logo.json`.
 */
import { AppImages } from '@/component/zvComponent/images';
test('x', () => { require('node:fs').writeFileSync('/tmp/logo.json', JSON.stringify(AppImages.zvhmLogo)); });
