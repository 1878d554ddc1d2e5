import Modal from '@ant-design/react-native/es/modal';

/** A message that stays until it has been read. */
export const showAlert = (title: string, message?: string) =>
  void Modal.alert(title, message, [{ text: '知道了' }]);
