/** Where the services of each build stage are. */
const hosts = (base: string, chat: string) => ({
  BASE_HOST: base,
  AUTH_HOST: `${base}/api/auth`,
  HR_HOST: `${base}/api/hr`,
  PAYROLL_HOST: `${base}/api/payroll`,
  EXP_HOST: `${base}/api/exp`,
  TIME_HOST: `${base}/api/time`,
  OSS_HOST: `${base}/api/oss`,
  PM_HOST: `${base}/api/pm`,
  XMPP_HOST: `${chat}/xmpp-httpbind`,
});

const production = hosts('https://service.nuvala.example', 'https://service.nuvala.example');
const preProduction = hosts('https://pre.nuvala.example', 'https://pre.nuvala.example');

/** The practice service, on this computer unless the build names another address. */
const test = hosts(
  process.env.EXPO_PUBLIC_TEST_HOST || 'http://localhost:4000',
  process.env.EXPO_PUBLIC_TEST_CHAT_HOST || 'http://localhost:5280',
);

export function hostsOf(stage: string | undefined) {
  if (!stage) return production;
  return stage === 'pre' ? preProduction : test;
}
