/**
 * Ids and names from a service become parts of a path. Whatever could lead out of the folder, or means something to a
 * file system or an address, gives way to an underscore.
 */
export const safeName = (name?: string | number | null) =>
  String(name || 'file')
    .replace(/[^\w \u3400-\u9fff·（）.()-]/g, '_')
    .slice(-80)
    .replace(/^\.+/, '_');

/** What follows the first point; nothing without a point. */
export const fileTypeOf = (name?: string) => name?.split('.').slice(1).join('.');
