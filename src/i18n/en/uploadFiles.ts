export default {
  choose_file: 'Choose Files',
  choose_image: 'Choose Photo',
  take_photo: 'Take Photo',
  permission_camera:
    'To function properly, Camera needs your permission. Go to Settings to allow permission for Camera.',
  permission_photo:
    'To function properly, Storage needs your permission. Go to Settings to allow permission for Storage.',
  btn_go_setting: 'Go Settings',
  refused: {
    title: 'Cannot be done 😞',
    des: "If you would like to use this feature, you'll need to enable the %{permission} permission in your phone settings.",
    go: "Let's go!",
    camera: 'camera',
    photos: 'photo library',
    storage: 'storage',
    contacts: 'contacts',
    notifications: 'notifications',
  },
};
