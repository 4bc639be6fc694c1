import { buildForBrowser, buildGallery } from '../scripts/browserBuild.ts';

export default () => buildForBrowser().then(buildGallery);
