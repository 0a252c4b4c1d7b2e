import qrcode from 'qrcode-generator';
import { ms } from '../figures.mjs';
import { timePress, timeTo } from '../page.mjs';

async function findEventPath(serverUrl) {
  const answer = await fetch(`${serverUrl}/api/web/v2/trpc/ticketScanner.login`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ pincode: 'DOOR01' }),
  });
  const { groupId, eventId } = (await answer.json()).result.data;
  return `/groups/${groupId}/event/${eventId}`;
}

/** Runs in the page: a camera that films a blank wall, until `window.heldUp` is a picture. */
function filmCanvas() {
  navigator.mediaDevices.getUserMedia = async () => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 640, height: 480 });
    const pen = Object.assign(canvas.getContext('2d'), { fillStyle: 'white' });
    setInterval(() => {
      pen.fillRect(0, 0, 640, 480);
      if (window.heldUp) pen.drawImage(window.heldUp, 170, 90);
    }, 33);
    return canvas.captureStream(30);
  };
}

export async function measureScan({ openPage, report, serverUrl }) {
  const { page, close } = await openPage({ signedInAs: 'olivia' });
  await page.addInitScript(filmCanvas);
  await timeTo(page, `${await findEventPath(serverUrl)}/scan`, 'Tickets Scanned');
  await page.waitForTimeout(2000); // the reader of codes loads while the first guest walks up

  const code = qrcode(0, 'M');
  code.addData(`${serverUrl}/tickets/${(await (await fetch(`${serverUrl}/dev/codes`)).json())['one ticket']}`);
  code.make();
  const start = await page.evaluate(async (src) => {
    const picture = Object.assign(new Image(), { src });
    await picture.decode();
    window.heldUp = picture;
    return performance.now();
  }, code.createDataURL(7));
  const end = await page.waitForFunction(() => shows('1 ticket scanned') && performance.now(), null, {
    polling: 'raf',
  });
  report('A code before the camera until its verdict', ms((await end.jsonValue()) - start), '500 ms');
  await close();
}

export async function measureDoorSale({ openPage, report, serverUrl }) {
  const { page, close } = await openPage({ signedInAs: 'olivia' });
  await page.context().grantPermissions(['geolocation']);
  await timeTo(page, `${await findEventPath(serverUrl)}/tap-to-pay/checkout`, 'General');
  const presses = [
    ['Increase General', '18.00'],
    ['Checkout', 'Including fees and taxes'],
    ['Charge', 'Tap card'],
    ['Tap card', 'Order Confirmed'],
    ['Skip', 'Skipped Receipt'],
    ['OK', 'General'],
  ];
  let waited = 0;
  for (const [name, next] of presses) {
    waited += await timePress(page, page.getByRole('button', { name, exact: true }), 'shows', next);
  }
  report("One sale at the door, with the buyer's tap", `${presses.length} presses, ${ms(waited)} of waiting`);
  await close();
}
