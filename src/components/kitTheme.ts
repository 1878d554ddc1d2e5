import { color } from './theme';

/** The control kit in the client's own colours. */
export const kitTheme = {
  brand_primary: color.blue,
  brand_primary_tap: color.blue,
  color_link: color.blue,
  primary_button_fill: color.blue,
  primary_button_fill_tap: color.blue,
  fill_body: color.ground,
  color_text_base: color.text,
  border_color_base: color.line,
};
