interface Coded {
  id?: string | number | null;
}

export type CommonParams = {
  UseOnPC: { title: string };
  TextEdit: {
    title?: string;
    text?: string;
    placeholder?: string;
    /** An empty text cannot be handed back. */
    required?: boolean;
    onDone?(text: string): void;
  };
  QRScan: { onScan?(text: string): void };
  LoginQR: { token?: string };
  IdnoEdit: { idno?: string; gender?: Coded | null; idType?: Coded | null; onDone?(idno: string): void };
  MobileEdit: { mobile?: string; onDone?(mobile: string): void };
  WebViewer: { url: string; title?: string };
};
