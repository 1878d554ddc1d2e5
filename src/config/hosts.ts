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

/**
 * Where the services of this build are. A bundle keeps only the branch of its own stage, which the compiler must be able to
 * see here. The practice service is on this computer unless the build names another address.
 */
export const HOSTS = !process.env.EXPO_PUBLIC_STAGE
  ? hosts('https://service.nuvala.example', 'https://service.nuvala.example')
  : process.env.EXPO_PUBLIC_STAGE === 'pre'
    ? hosts('https://pre.nuvala.example', 'https://pre.nuvala.example')
    : hosts(
        process.env.EXPO_PUBLIC_TEST_HOST || 'http://localhost:4000',
        process.env.EXPO_PUBLIC_TEST_CHAT_HOST || 'http://localhost:5280',
      );
