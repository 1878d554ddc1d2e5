const FEMALE = '1';
const MALE = '2';

const SURNAMES = [...'王李张刘陈杨赵黄周吴徐孙胡朱高林何郭马罗梁宋郑谢韩唐冯于董萧程曹袁邓许傅沈曾彭吕'];
const WOMEN =
  '敏 静 丽 艳 娟 霞 秀英 玉兰 桂英 晓燕 雪梅 婷婷 丹丹 雅琴 思颖 佳怡 欣妍 梦洁 诗涵 若曦 慧 倩 莉 萍 红'.split(
    ' ',
  );
const MEN =
  '伟 强 磊 军 勇 杰 涛 明 超 刚 建国 志强 文博 子轩 浩然 俊杰 宇航 天佑 海波 国栋 鹏 斌 辉 峰 宁 凯'.split(
    ' ',
  );

/** Always the same name for the same place, and a thousand places without a second of its kind. */
export function nameAt(place: number) {
  const isWoman = place % 5 < 2;
  const given = isWoman ? WOMEN : MEN;
  const round = Math.floor(place / SURNAMES.length);
  const fullname = SURNAMES[(place * 7) % SURNAMES.length] + given[(place + round) % given.length];
  return { fullname, genderId: isWoman ? FEMALE : MALE };
}
