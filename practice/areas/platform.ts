import type { pmApi } from '@vorund/korvo-ws-api';
import { version } from '../../package.json';
import { play } from '../play';

/** The application's own version: there is nothing to update to. */
export const currentApp = { version, packageFileName: `nuvala-${version}.apk` };

export const platform = play<typeof pmApi>({
  platform_tikiTrackerFieldQuery: () => [
    { fieldId: 11, name: '标题', isMandatory: 1 },
    { fieldId: 12, name: '您的建议或遇到的问题', isMandatory: 1 },
    { fieldId: 13, name: '联系方式', isMandatory: 0 },
  ],
  platform_tikiTrackerItemAdd: () => null,
});
