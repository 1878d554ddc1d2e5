/** Other ways to sign in than by mobile number. */
export const LOGIN_WAYS = [
  { type: 'wechat', name: '微信' },
  { type: 'alipay', name: '支付宝' },
] as const;
