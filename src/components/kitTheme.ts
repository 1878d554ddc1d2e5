import { color, headerHeight, radius, touch, type } from './theme';

/** The control kit in the client's own colours. */
export const kitTheme = {
  brand_primary: color.blue,
  brand_primary_tap: color.blue,
  color_link: color.blue,
  primary_button_fill: color.blue,
  primary_button_fill_tap: color.blue,
  fill_body: color.ground,
  color_text_base: color.text,
  color_text_caption: color.label,
  border_color_base: color.line,
  border_color_thin: color.line,
  font_size_caption: type.title,
  font_size_heading: type.body,
  radius_lg: radius,
  picker_header_height: headerHeight,
  picker_item_height: touch,
};
