import { defineService } from './utils/defineService';

export default defineService('ossApi', {
  file: {
    upload: 'file filename cid dir isPublicRead isMd5 expireDelay expireTimeunit converterKey',
    delete: 'fileId',
    deletes: 'fileIds',
  },
});
