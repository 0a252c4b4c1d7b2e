async function sharePicture(picture: string) {
  const file = new File([await (await fetch(picture)).blob()], 'vexo.jpg', { type: 'image/jpeg' });
  if (navigator.canShare?.({ files: [file] })) return navigator.share({ files: [file] });
  const link = document.createElement('a');
  link.href = picture;
  link.download = file.name;
  link.click();
}

/** A browser reaches no other app: its share sheet offers some, and without one the picture is downloaded. */
export const directShare = { toInstagram: sharePicture, toFacebook: sharePicture, toSnapchat: sharePicture };

// All three would open the same share sheet, so one button is enough.
export const takesPictures = async (app: 'instagram' | 'facebook' | 'snapchat') => app === 'instagram';
