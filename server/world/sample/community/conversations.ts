// What was said in the sample feeds, the oldest first: "handle: words". An indented line replies to the post above it.
// After a bar come the reactions: an emoji and how many chose it, or the handles of those who did.

const PACKING_LIST = [
  'Fourth year in a row for me, so here is everything I wish somebody had told me the first time.',
  'Take the early ferry. The later ones fill up, and the sunset from the upper deck is half the reason to go.',
  'Wear shoes that can stand on wet planks. It is ten degrees colder by the water, so bring a layer you can tie around your waist.',
  'The queue at the first bar is always the longest. Walk past it: there is a second one behind the stairs that nobody finds before midnight.',
  'Agree on a meeting place before your phones die. The red crane is the only thing you can see from everywhere.',
  'Eat before the headliner, not after. The noodles run out, and then it is pretzels or nothing.',
  'Earplugs are free at the cloakroom. Take them, the low end under that roof is no joke.',
  'Be kind to the crew, carry your cup to a bin, and look after whoever is standing alone.',
  'And when they say last song, stay anyway. There has always been one more, and it is the best of the night. See you under the crane, all of you',
].join('\n\n');

/** As long as a comment may be. */
export const LONGEST_COMMENT = PACKING_LIST.padEnd(1000, '!').slice(0, 1000);

export const CONVERSATIONS = {
  'neon-harbour': `
cleo: First! Who else is coming in from Brooklyn? We could share a ride to the ferry. | 🙌 3
  jonah-reyes: Two of us from Bed-Stuy.
  priya-raman: Greenpoint here, happy to split a cab. | 👍 2
  cleo: Lovely. Meet at the clock at eight?
  leo-castellanos: Is there room for one more?
  dan: I know a driver with a van. Seats seven. | 🔥 6
  ada: Count me in, I will bring snacks.
  cleo: The van is full. See you all at the clock!
maya-lindqvist: Bought my ticket in the first minute. No regrets.
zoe-abernathy: Is the deck covered if it rains?
  olivia: The main floor has a roof. Only the terrace is open.
mateo-vargas: Last year I lost a shoe and found a band. Hoping for the same.
amara-diallo: Coming alone for the first time. Say hi if you see a yellow jacket! | ❤️ 4
finn-gallagher: What time does it really get going?
lucia-ferrer: My sister is flying in from Valencia for this.
kenji-morita: Any chance of a vinyl-only hour?
nora-haddad: Is there somewhere to lock a bike?
theo-papadakis: There are racks by the ticket office, Nora.
imani-brooks: The teaser mix has been on repeat all week. | 🎧 2
elias-novak: Does anybody know the opening track of that mix?
sofia-marchetti: Birthday crew of six, reporting for duty. | 🎉 3
kwame-asante: Happy early birthday, Sofia!
hana-kim: Are film cameras okay to bring?
rafael-duarte: They were fine last year, just no flash near the booth.
BLAST: Last tickets for Neon Harbour are going fast. Tell the friend who always leaves it too late.
ingrid-solberg: That friend is me. Got one!
omar-farouk: How loud does it get at the back?
chloe-beaumont: You can talk on the terrace without shouting.
dev-malhotra: Is the bar card only?
yara-khalil: Planning my outfit around the flyer. Everything is pink now. | 😂 2
marcus-bell: Who is doing dinner nearby before?
tess-oconnor: The dumpling place on Water Street takes big groups.
hugo-lefevre: First night out since the twins were born. Go easy on me. | ❤️ 3
aisha-bello: Is the way from the ferry step-free?
  olivia: Yes, all the way, and there is a lift to the upper deck. | 🙏 2
niko-petrov: I have been practising exactly one dance move.
camila-rojas: One is all you need, Niko.
GONE: Had to give my ticket away. Dance one for me.
sam-whitaker: Will the sets be recorded?
mei-tanaka: Please say the noodle cart is back.
julian-cross: I asked. The noodle cart is back. | 🍜 4
freya-hansen: Bringing three friends who have never been. No pressure.
andre-baptiste: Can we leave and come back in?
leila-rahimi: You get a stamp at the gate, Andre.
oscar-lund: Forecast says clear skies all night.
naomi-clarke: Do not jinx it, Oscar. | 😂 3
ALERT: The entrance has moved to the north gate. Follow the pink lights from the ferry.
tariq-aziz: Good to know, thanks.
bea-romano: Is there a cloakroom?
caleb-stone: Yes, and it is free.
vera: Writing a piece about the night. Come and tell me your best story from earlier years. | 👀 3
anya-volkova: I met my flatmate in the queue two years ago.
dominic-hale: I met my ex in the queue two years ago. | 😂 4
esme-fairchild: Is there anything good without alcohol?
javier-soto: The ginger thing at the back bar, trust me.
maya-lindqvist: LONGEST | 🙏 4
keiko-watanabe: This should be printed on the tickets.
paloma-cruz: Saving this for my group chat.
reuben-katz: Who is closing?
dev-malhotra: Nobody will say, which is a good sign.
petra: Here for the last song, as always. | ❤️ 2
simone-okoro: Counting the hours now.
tomas-rivera: Does anybody have a spare portable charger?
ada: Front left, near the speakers. Come and find me. | 🔥 2, 🙌 1
olivia: The last ferry back to Wall Street leaves at 1:30 AM and waits for nobody. Show your ticket, ride for free. | 🔥 12, ❤️ petra vera ada, 🙏 2
  una-byrne: Is there one before that?
  olivia: Every half hour from 11 PM. | 👍 2
  victor-almeida: Free ferry, best party.
  willa-grant: Setting an alarm for 1:15 right now.
yuki-sato: Rate my plan: nap, noodles, dance until the ferry. | 💯 1, 😂 1, 🍜 1, 👍 1, 🎉 1, 😴 1
xavier-monroe: Just heard the soundcheck from across the water. Oh my. | 🔥 3, 👀 2
cleo: I may have a spare ticket, if anybody's friend missed out.
dan: See you all on the pier. First round of water is on me. | 🎉 2
  priya-raman: Our hero.
`,
  'secret-garden': `
olivia: The side gate opens at 7:45. Please mind the orchids on your way in. | 🌿 3
mateo-vargas: Does olive count as green?
  olivia: It does. So does moss.
`,
  'rooftop-rsvp': `
olivia: The lift is small, so come early or take the stairs and earn your spritz. | 🍹 5
ada: Is there any shade up there?
`,
  'by-request': `
olivia: Keep the songs coming. So far the night has two waltzes and a sea shanty.
`,
  'last-new-year': `
cleo: Happy new year, everybody. That countdown! | 🎉 3
olivia: Thank you for a very long night. Lost property is open on Saturdays.
  cleo: One of the left shoes may be mine.
`,
};
