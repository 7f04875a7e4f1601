/**
 * Every inhabited country and territory: ISO alpha-2 and alpha-3 code, calling code ("-" where it has none),
 * English and Spanish name.
 */
export const COUNTRY_DATA = `
AD AND 376 Andorra|Andorra
AE ARE 971 United Arab Emirates|Emiratos Árabes Unidos
AF AFG 93 Afghanistan|Afganistán
AG ATG 1 Antigua & Barbuda|Antigua y Barbuda
AI AIA 1 Anguilla|Anguila
AL ALB 355 Albania|Albania
AM ARM 374 Armenia|Armenia
AO AGO 244 Angola|Angola
AR ARG 54 Argentina|Argentina
AS ASM 1 American Samoa|Samoa Americana
AT AUT 43 Austria|Austria
AU AUS 61 Australia|Australia
AW ABW 297 Aruba|Aruba
AX ALA 358 Åland Islands|Islas Åland
AZ AZE 994 Azerbaijan|Azerbaiyán
BA BIH 387 Bosnia & Herzegovina|Bosnia y Herzegovina
BB BRB 1 Barbados|Barbados
BD BGD 880 Bangladesh|Bangladés
BE BEL 32 Belgium|Bélgica
BF BFA 226 Burkina Faso|Burkina Faso
BG BGR 359 Bulgaria|Bulgaria
BH BHR 973 Bahrain|Baréin
BI BDI 257 Burundi|Burundi
BJ BEN 229 Benin|Benín
BL BLM 590 St. Barthélemy|San Bartolomé
BM BMU 1 Bermuda|Bermudas
BN BRN 673 Brunei|Brunéi
BO BOL 591 Bolivia|Bolivia
BQ BES 599 Caribbean Netherlands|Caribe neerlandés
BR BRA 55 Brazil|Brasil
BS BHS 1 Bahamas|Bahamas
BT BTN 975 Bhutan|Bután
BW BWA 267 Botswana|Botsuana
BY BLR 375 Belarus|Bielorrusia
BZ BLZ 501 Belize|Belice
CA CAN 1 Canada|Canadá
CC CCK 61 Cocos (Keeling) Islands|Islas Cocos
CD COD 243 Democratic Republic of the Congo|República Democrática del Congo
CF CAF 236 Central African Republic|República Centroafricana
CG COG 242 Republic of the Congo|República del Congo
CH CHE 41 Switzerland|Suiza
CI CIV 225 Côte d’Ivoire|Côte d’Ivoire
CK COK 682 Cook Islands|Islas Cook
CL CHL 56 Chile|Chile
CM CMR 237 Cameroon|Camerún
CN CHN 86 China|China
CO COL 57 Colombia|Colombia
CR CRI 506 Costa Rica|Costa Rica
CU CUB 53 Cuba|Cuba
CV CPV 238 Cape Verde|Cabo Verde
CW CUW 599 Curaçao|Curazao
CX CXR 61 Christmas Island|Isla de Navidad
CY CYP 357 Cyprus|Chipre
CZ CZE 420 Czechia|Chequia
DE DEU 49 Germany|Alemania
DJ DJI 253 Djibouti|Yibuti
DK DNK 45 Denmark|Dinamarca
DM DMA 1 Dominica|Dominica
DO DOM 1 Dominican Republic|República Dominicana
DZ DZA 213 Algeria|Argelia
EC ECU 593 Ecuador|Ecuador
EE EST 372 Estonia|Estonia
EG EGY 20 Egypt|Egipto
EH ESH 212 Western Sahara|Sáhara Occidental
ER ERI 291 Eritrea|Eritrea
ES ESP 34 Spain|España
ET ETH 251 Ethiopia|Etiopía
FI FIN 358 Finland|Finlandia
FJ FJI 679 Fiji|Fiyi
FK FLK 500 Falkland Islands|Islas Malvinas
FM FSM 691 Micronesia|Micronesia
FO FRO 298 Faroe Islands|Islas Feroe
FR FRA 33 France|Francia
GA GAB 241 Gabon|Gabón
GB GBR 44 United Kingdom|Reino Unido
GD GRD 1 Grenada|Granada
GE GEO 995 Georgia|Georgia
GF GUF 594 French Guiana|Guayana Francesa
GG GGY 44 Guernsey|Guernsey
GH GHA 233 Ghana|Ghana
GI GIB 350 Gibraltar|Gibraltar
GL GRL 299 Greenland|Groenlandia
GM GMB 220 Gambia|Gambia
GN GIN 224 Guinea|Guinea
GP GLP 590 Guadeloupe|Guadalupe
GQ GNQ 240 Equatorial Guinea|Guinea Ecuatorial
GR GRC 30 Greece|Grecia
GT GTM 502 Guatemala|Guatemala
GU GUM 1 Guam|Guam
GW GNB 245 Guinea-Bissau|Guinea-Bisáu
GY GUY 592 Guyana|Guyana
HK HKG 852 Hong Kong|Hong Kong
HN HND 504 Honduras|Honduras
HR HRV 385 Croatia|Croacia
HT HTI 509 Haiti|Haití
HU HUN 36 Hungary|Hungría
ID IDN 62 Indonesia|Indonesia
IE IRL 353 Ireland|Irlanda
IL ISR 972 Israel|Israel
IM IMN 44 Isle of Man|Isla de Man
IN IND 91 India|India
IO IOT 246 British Indian Ocean Territory|Territorio Británico del Océano Índico
IQ IRQ 964 Iraq|Irak
IR IRN 98 Iran|Irán
IS ISL 354 Iceland|Islandia
IT ITA 39 Italy|Italia
JE JEY 44 Jersey|Jersey
JM JAM 1 Jamaica|Jamaica
JO JOR 962 Jordan|Jordania
JP JPN 81 Japan|Japón
KE KEN 254 Kenya|Kenia
KG KGZ 996 Kyrgyzstan|Kirguistán
KH KHM 855 Cambodia|Camboya
KI KIR 686 Kiribati|Kiribati
KM COM 269 Comoros|Comoras
KN KNA 1 St. Kitts & Nevis|San Cristóbal y Nieves
KP PRK 850 North Korea|Corea del Norte
KR KOR 82 South Korea|Corea del Sur
KW KWT 965 Kuwait|Kuwait
KY CYM 1 Cayman Islands|Islas Caimán
KZ KAZ 7 Kazakhstan|Kazajistán
LA LAO 856 Laos|Laos
LB LBN 961 Lebanon|Líbano
LC LCA 1 St. Lucia|Santa Lucía
LI LIE 423 Liechtenstein|Liechtenstein
LK LKA 94 Sri Lanka|Sri Lanka
LR LBR 231 Liberia|Liberia
LS LSO 266 Lesotho|Lesoto
LT LTU 370 Lithuania|Lituania
LU LUX 352 Luxembourg|Luxemburgo
LV LVA 371 Latvia|Letonia
LY LBY 218 Libya|Libia
MA MAR 212 Morocco|Marruecos
MC MCO 377 Monaco|Mónaco
MD MDA 373 Moldova|Moldavia
ME MNE 382 Montenegro|Montenegro
MF MAF 590 St. Martin|San Martín
MG MDG 261 Madagascar|Madagascar
MH MHL 692 Marshall Islands|Islas Marshall
MK MKD 389 North Macedonia|Macedonia del Norte
ML MLI 223 Mali|Mali
MM MMR 95 Myanmar|Myanmar
MN MNG 976 Mongolia|Mongolia
MO MAC 853 Macao|Macao
MP MNP 1 Northern Mariana Islands|Islas Marianas del Norte
MQ MTQ 596 Martinique|Martinica
MR MRT 222 Mauritania|Mauritania
MS MSR 1 Montserrat|Montserrat
MT MLT 356 Malta|Malta
MU MUS 230 Mauritius|Mauricio
MV MDV 960 Maldives|Maldivas
MW MWI 265 Malawi|Malaui
MX MEX 52 Mexico|México
MY MYS 60 Malaysia|Malasia
MZ MOZ 258 Mozambique|Mozambique
NA NAM 264 Namibia|Namibia
NC NCL 687 New Caledonia|Nueva Caledonia
NE NER 227 Niger|Níger
NF NFK 672 Norfolk Island|Isla Norfolk
NG NGA 234 Nigeria|Nigeria
NI NIC 505 Nicaragua|Nicaragua
NL NLD 31 Netherlands|Países Bajos
NO NOR 47 Norway|Noruega
NP NPL 977 Nepal|Nepal
NR NRU 674 Nauru|Nauru
NU NIU 683 Niue|Niue
NZ NZL 64 New Zealand|Nueva Zelanda
OM OMN 968 Oman|Omán
PA PAN 507 Panama|Panamá
PE PER 51 Peru|Perú
PF PYF 689 French Polynesia|Polinesia Francesa
PG PNG 675 Papua New Guinea|Papúa Nueva Guinea
PH PHL 63 Philippines|Filipinas
PK PAK 92 Pakistan|Pakistán
PL POL 48 Poland|Polonia
PM SPM 508 St. Pierre & Miquelon|San Pedro y Miquelón
PN PCN - Pitcairn Islands|Islas Pitcairn
PR PRI 1 Puerto Rico|Puerto Rico
PS PSE 970 Palestine|Palestina
PT PRT 351 Portugal|Portugal
PW PLW 680 Palau|Palaos
PY PRY 595 Paraguay|Paraguay
QA QAT 974 Qatar|Catar
RE REU 262 Réunion|Reunión
RO ROU 40 Romania|Rumania
RS SRB 381 Serbia|Serbia
RU RUS 7 Russia|Rusia
RW RWA 250 Rwanda|Ruanda
SA SAU 966 Saudi Arabia|Arabia Saudita
SB SLB 677 Solomon Islands|Islas Salomón
SC SYC 248 Seychelles|Seychelles
SD SDN 249 Sudan|Sudán
SE SWE 46 Sweden|Suecia
SG SGP 65 Singapore|Singapur
SH SHN 290 St. Helena|Santa Elena
SI SVN 386 Slovenia|Eslovenia
SJ SJM 47 Svalbard & Jan Mayen|Svalbard y Jan Mayen
SK SVK 421 Slovakia|Eslovaquia
SL SLE 232 Sierra Leone|Sierra Leona
SM SMR 378 San Marino|San Marino
SN SEN 221 Senegal|Senegal
SO SOM 252 Somalia|Somalia
SR SUR 597 Suriname|Surinam
SS SSD 211 South Sudan|Sudán del Sur
ST STP 239 São Tomé & Príncipe|Santo Tomé y Príncipe
SV SLV 503 El Salvador|El Salvador
SX SXM 1 Sint Maarten|Sint Maarten
SY SYR 963 Syria|Siria
SZ SWZ 268 Eswatini|Eswatini
TC TCA 1 Turks & Caicos Islands|Islas Turcas y Caicos
TD TCD 235 Chad|Chad
TG TGO 228 Togo|Togo
TH THA 66 Thailand|Tailandia
TJ TJK 992 Tajikistan|Tayikistán
TK TKL 690 Tokelau|Tokelau
TL TLS 670 Timor-Leste|Timor Oriental
TM TKM 993 Turkmenistan|Turkmenistán
TN TUN 216 Tunisia|Túnez
TO TON 676 Tonga|Tonga
TR TUR 90 Türkiye|Turquía
TT TTO 1 Trinidad & Tobago|Trinidad y Tobago
TV TUV 688 Tuvalu|Tuvalu
TW TWN 886 Taiwan|Taiwán
TZ TZA 255 Tanzania|Tanzania
UA UKR 380 Ukraine|Ucrania
UG UGA 256 Uganda|Uganda
US USA 1 United States|Estados Unidos
UY URY 598 Uruguay|Uruguay
UZ UZB 998 Uzbekistan|Uzbekistán
VA VAT 39 Vatican City|Ciudad del Vaticano
VC VCT 1 St. Vincent & Grenadines|San Vicente y las Granadinas
VE VEN 58 Venezuela|Venezuela
VG VGB 1 British Virgin Islands|Islas Vírgenes Británicas
VI VIR 1 U.S. Virgin Islands|Islas Vírgenes de EE. UU.
VN VNM 84 Vietnam|Vietnam
VU VUT 678 Vanuatu|Vanuatu
WF WLF 681 Wallis & Futuna|Wallis y Futuna
WS WSM 685 Samoa|Samoa
XK XKX 383 Kosovo|Kosovo
YE YEM 967 Yemen|Yemen
YT MYT 262 Mayotte|Mayotte
ZA ZAF 27 South Africa|Sudáfrica
ZM ZMB 260 Zambia|Zambia
ZW ZWE 263 Zimbabwe|Zimbabue
`;
