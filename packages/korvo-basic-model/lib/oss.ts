import { act, defineModel, type Operation } from '@vorund/korvo-util';
import { ossApi } from '@vorund/korvo-ws-api';
import { uploadFile } from './uploadFile';

/** The client's own upload sends JSON; files travel as a form. */
const upload: Operation<(typeof ossApi.fileUpload.fields)[number]> = Object.assign(uploadFile, {
  operation: ossApi.fileUpload.operation,
  fields: ossApi.fileUpload.fields,
});

export const oss = defineModel('oss', '阿里云OSS存储', {
  state: {},
  effects: {
    fileUpload: act(upload),
    fileDelete: act(ossApi.fileDelete),
    fileDeletes: act(ossApi.fileDeletes),
  },
});
