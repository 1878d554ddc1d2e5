import { expect, test } from 'vitest';
import { appConfig } from '../../config/appConfig';
import { fileAddress } from '../fileAddress';
import { dispatch } from '../store';

const { BASE_HOST, OSS_HOST } = appConfig;

test.each([
  [`${OSS_HOST}/file/1`, `${OSS_HOST}/file/1?sessionId=s`],
  ['http://localhost/file/1', `${BASE_HOST}/file/1?sessionId=s`],
  ['https://elsewhere.example/1', 'https://elsewhere.example/1'],
  [`${BASE_HOST}.elsewhere.example/1`, `${BASE_HOST}.elsewhere.example/1`],
  [`${BASE_HOST}@elsewhere.example/1`, `${BASE_HOST}@elsewhere.example/1`],
  [
    `${OSS_HOST}/1"), url("https://elsewhere.example/`,
    `${OSS_HOST}/1%22), url(%22https://elsewhere.example/?sessionId=s`,
  ],
  ['', null],
])('the session goes to the services alone: %s', (path, address) => {
  dispatch({ type: 'user/updateState', payload: { sessionId: 's' } });
  expect(fileAddress(path)).toBe(address);
});
