/** What simulated teams and players are called, and what they say. */

const list = (text: string) => text.split(/\s*,\s*/);

export const FOUNDING_COUNTRIES = list(`Argentina, Belgium, Brazil, Croatia, Denmark, France, Germany, Hungary, Italy,
  Japan, Mexico, Netherlands, Nigeria, Poland, Portugal, Romania, Spain, Sweden`);

export const TOWNS = list(`Ashford, Bayside, Brookvale, Cedar, Coral, Eastgate, Elmwood, Foxhill, Granite, Harbour,
  Highmoor, Ironbridge, Kingsway, Lakeside, Maple, Northend, Oakridge, Redcliff, Riverton, Silverbay, Stonefield,
  Sunvale, Westport, Willow`);

export const CLUB_KINDS = list(`Athletic, Bears, City, Comets, Dynamo, Eagles, Falcons, Foxes, Lions, Rangers, Rovers,
  Sharks, Stars, Town, United, Wolves`);

export const FIRST_NAMES = list(`Aiko, Alex, Amara, Ben, Bruno, Carla, Dani, Diego, Elif, Emma, Enzo, Femi, Finn, Greta,
  Hugo, Ines, Ivan, Jonas, Kai, Kofi, Lars, Lena, Luca, Marta, Mateo, Mila, Nico, Noor, Olga, Omar, Pablo, Rafa, Rosa,
  Sami, Sofia, Theo, Tomas, Vera, Yuki, Zara`);

const WOMENS_NAMES = new Set(
  list(`Aiko, Amara, Carla, Elif, Emma, Greta, Ines, Lena, Marta, Mila, Noor, Olga, Rosa, Sofia, Vera, Yuki, Zara`),
);

/** Also tells with an ending, as in "RosaFC". */
export const isWomansName = (name: string) => WOMENS_NAMES.has(/^[A-Z][a-z]+/.exec(name)?.[0] ?? '');

export const NAME_ENDINGS = ['', '', '7', '9', '10', '11', '23', '88', 'Ace', 'Boots', 'FC', 'Goal', 'Jr', 'Pro'];

export const MOTTOS = [
  'Friendly club, everybody plays.',
  'We play every day and aim for the top league.',
  'Pass first, shoot later.',
  'Good mood, good goals. Come on in!',
  'Active players wanted for the title race.',
  'One team, one dream.',
];

export const CHAT_LINES = [
  'Good game, everyone!',
  'Who is in for the next half?',
  'Save some energy for the second half.',
  'What a goal that was!',
  'The goal bar is nearly full, keep shooting!',
  'Thanks for the present!',
  'We can still win this league.',
  'Back in five minutes, hold the line.',
  'Their keeper is having a great day...',
  'Come on, team!',
];

export const CAPTAIN_LINES = [
  'Everyone on the pitch for the next kick-off, please!',
  'Save some energy for the second half. That is where we win it.',
  'Proud of this team. Keep those goals coming!',
  'Remember to send each other presents: they cost you nothing.',
  'Keep your shields up, they will be shooting at us today.',
];
