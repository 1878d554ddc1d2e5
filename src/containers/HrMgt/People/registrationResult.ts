/** What the service says of a registration that it has understood. */
export interface RegistrationResult {
  retCode?: number;
  description?: string | null;
}

export const REGISTERED = 1;

/** Somebody much like the newcomer is there already, who may be somebody else. */
const SUSPICIONS = [-1, -2];

const UNKNOWN = 9999;

const REASONS: Record<number, string> = {
  0: '证件号重复',
  [-1]: '姓名重复',
  [-2]: '姓名+性别+出生日期重复',
  [-4]: '证件号重复',
  [-5]: '生成工号等失败',
  [-6]: '入职日期为空',
  [-7]: '手机号重复',
  [-8]: '邮箱重复',
  [UNKNOWN]: '其他错误',
};

/** Why nobody was registered. */
export function refusalOf(result?: RegistrationResult | null) {
  const retCode = Number(result?.retCode ?? UNKNOWN);
  const message = result?.description || REASONS[retCode] || '';
  return { message, text: `${retCode}，${message}`, isSuspicion: SUSPICIONS.includes(retCode) };
}
